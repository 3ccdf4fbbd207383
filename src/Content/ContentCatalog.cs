using Vantrel.Content.Tables;

namespace Vantrel.Content;

/// <summary>Puts everything authored under its address. Nothing is made before it is asked for.</summary>
public static class ContentCatalog
{
    public static void Register()
    {
        DataTables.Register();
    }
}
