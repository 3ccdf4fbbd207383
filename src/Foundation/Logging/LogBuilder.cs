namespace Vantrel.Foundation.Logging;

/// <summary>Builds a printer or a logger over the adapters of a factory, which is asked once.</summary>
public sealed class LogBuilder(Func<ILogAdapter[]?>? factory)
{
    private readonly ILogAdapter[] _adapters = factory?.Invoke() ?? [];

    /// <summary>Hands the adapters' work to the logging thread.</summary>
    public bool AsyncMode { get; init; }
    public LogPriority Priority { get; init; } = LogPriority.Verbose;

    public LoggerPrinter? BuildOnly() => _adapters.Length == 0 ? null : new(_adapters, AsyncMode) { LoggableLevel = Priority };

    public ITaggedLogger BuildLogger() => new LoggerImpl(BuildOnly() ?? throw new ArgumentException("Please configure at least one LogAdapter instance"));
}
