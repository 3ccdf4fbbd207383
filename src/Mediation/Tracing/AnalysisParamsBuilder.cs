using System.Collections;
using Vantrel.Framework.Sdks;

namespace Vantrel.Mediation.Tracing;

/// <summary>The parameters of one analytics event, in order.</summary>
public sealed class AnalysisParamsBuilder : IEnumerable<EventParameter>
{
    private readonly List<EventParameter> _params = [];

    public AnalysisParamsBuilder Add(string key, long value) => Add([new EventParameter(key, value)]);

    public AnalysisParamsBuilder Add(string key, double value) => Add([new EventParameter(key, value)]);

    public AnalysisParamsBuilder Add(string key, string? value) => Add([new EventParameter(key, value)]);

    /// <summary>Adds "true" or "false". An event that needs "True" or "False" passes its flag as a text instead.</summary>
    public AnalysisParamsBuilder Add(string key, bool value) => Add(key, value ? "true" : "false");

    public AnalysisParamsBuilder Add(IEnumerable<EventParameter> parameters)
    {
        _params.AddRange(parameters);
        return this;
    }

    public AnalysisParamsBuilder AddUnlessEmpty(string key, string? value) => string.IsNullOrEmpty(value) ? this : Add(key, value);

    public AnalysisParamsBuilder AddIfPositive(string key, long value) => value > 0 ? Add(key, value) : this;

    public IEnumerator<EventParameter> GetEnumerator() => _params.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
