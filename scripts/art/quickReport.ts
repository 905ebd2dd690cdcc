/**
 * The picture library asks Node for a report on the process as it loads, to learn for which system it was built. The
 * report would look up the name behind each open connection, one after the other, while nothing else runs.
 */
Object.assign(process.report, { excludeNetwork: true });
