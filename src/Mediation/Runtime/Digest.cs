using System.Security.Cryptography;
using System.Text;

namespace Vantrel.Mediation.Runtime;

/// <summary>Makes short keys from texts. Nothing secret depends on them.</summary>
public static class Digest
{
    public static string Md5(string text) => Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(text)));
}
