namespace Vantrel.Foundation.Logging;

/// <summary>Asks its factory once.</summary>
internal sealed class ConfigBuilderImpl(Func<ILogAdapter[]?>? factory) : INewBuilder
{
    private readonly ILogAdapter[] _adapters = factory?.Invoke() ?? [];

    public ILogAdapter[] Output() => _adapters;
}
