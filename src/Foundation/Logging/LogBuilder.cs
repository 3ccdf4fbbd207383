namespace Vantrel.Foundation.Logging;

/// <summary>Builds a printer or a logger over the adapters of a factory, which is asked once.</summary>
public sealed class LogBuilder(Func<ILogAdapter[]?>? factory)
{
    private readonly INewBuilder _builder = new ConfigBuilderImpl(factory);

    /// <summary>Hands the adapters' work to the logging thread.</summary>
    public bool AsyncMode { get; init; }
    public LogPriority Priority { get; init; } = LogPriority.Verbose;

    public IPrinter? BuildOnly() =>
        _builder.Output() is { Length: > 0 } adapters ? new LoggerPrinter(adapters, AsyncMode) { LoggableLevel = Priority } : null;

    public ITaggedLogger BuildLogger() =>
        new LoggerImpl(BuildOnly() ?? throw new ArgumentException("Please configure at least one LogAdapter instance"));
}

/// <summary>Where a <see cref="LogBuilder"/> gets its adapters.</summary>
internal interface INewBuilder
{
    ILogAdapter[] Output();
}

/// <summary>Calls its factory once, when it is made, and keeps the adapters.</summary>
internal sealed class ConfigBuilderImpl(Func<ILogAdapter[]?>? factory) : INewBuilder
{
    private readonly ILogAdapter[] _adapters = factory?.Invoke() ?? [];

    public ILogAdapter[] Output() => _adapters;
}
