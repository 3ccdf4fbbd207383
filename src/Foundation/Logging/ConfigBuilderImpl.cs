namespace Vantrel.Foundation.Logging;

/// <summary>Calls its factory once, when it is made, and keeps the adapters.</summary>
internal sealed class ConfigBuilderImpl(Func<ILogAdapter[]?>? factory) : INewBuilder
{
    private readonly ILogAdapter[] _adapters = factory?.Invoke() ?? [];

    public ILogAdapter[] Output() => _adapters;
}
