/*
 * Orders the attribution log levels from 1, Verbose, to 7, Suppress.
 */
namespace Vantrel.Framework.Sdks;

public enum AdjustLogLevel { Verbose = 1, Debug, Info, Warn, Error, Assert, Suppress }
