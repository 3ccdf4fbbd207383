using Vantrel.Game.Model.Catalogue;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Switches between the usual item catalogue and the one with the Easter eggs.</summary>
public sealed class EsterEggsTask : DataRegistrationTask
{
    public required AssetRef<EntityData> DefalutEntityData { get; set; }

    public required AssetRef<EntityData> EsterEggsEntityData { get; set; }

    public void RegisterDefaultData() => RegisterEntityDataAsync(DefalutEntityData).Detach();

    public void RegisterEsterEggsEntityData() => RegisterEntityDataAsync(EsterEggsEntityData).Detach();

    public static Task RegisterEntityDataAsync(AssetRef<EntityData> reference) => RegisterAsync(reference);
}
