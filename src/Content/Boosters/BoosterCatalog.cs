namespace Vantrel.Content.Boosters;

/// <summary>The shows of the boosters and of the magic tiles' skills, and their settings.</summary>
public static class BoosterCatalog
{
    public static void Register()
    {
        SaucerShow.Register();
        StopwatchShow.Register();
        HatShow.Register();
        TileSettings.Register();
        SkillSettings.Register();
        SkillModels.Register();
        BarSkills.Register();
        FrostShow.Register();
    }
}
