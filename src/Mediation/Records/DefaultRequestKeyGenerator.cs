using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Records;

/// <summary>Hashes the time, the app's id and a random number.</summary>
public sealed class DefaultRequestKeyGenerator : IRequestKeyGenerator
{
    public string GenerateRequestKey() => Digest.Md5($"{GameTime.GetTimestamps()}{Machine.Current.AppId}{MediationRandom.Range(0, 99)}");
}
