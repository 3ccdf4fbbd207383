using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Records;

/// <summary>Makes the key that ties together one load's trace lines, events and stored rows.</summary>
public static class DefaultRequestKeyGenerator
{
    public static string GenerateRequestKey() => Digest.Md5($"{GameTime.GetTimestamps()}{Machine.Current.AppId}{MediationRandom.Range(0, 99)}");
}
