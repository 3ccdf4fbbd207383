using R3;
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.LevelScene;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>
/// Brings the magic tiles into a level scene. It registers their logic when the scene is set up,
/// and once they are unlocked wraps every game in a <see cref="MagicTilesGame"/>.
/// </summary>
public sealed class MagicTilesBehaviour : Component
{
    private readonly MagicEntityFactory _magicEntityFactory = new();
    private MagicTilesLogic? _magicTilesLogic;

    public required BoolReactiveChannel ActiveChannel { get; set; }
    public required BoolReactiveChannel SlotActiveChannel { get; set; }
    public required SlotSettings SlotSettings { get; set; }
    public required Node SlotTransform { get; set; }
    public required Node ObjectContainer { get; set; }
    public required UIPositionConversion UIPositionConversion { get; set; }
    public required MagicTileEffectMessagePublisher MagicTileEffectMessagePublisher { get; set; }

    public void RegisterLogic(ILogicRegister logicRegister) =>
        logicRegister.RegisterLogic(_magicTilesLogic = new MagicTilesLogic(Broker.Default, MagicTileEffectMessagePublisher)
        {
            Enable = ActiveChannel.Value,
            MagicEntityFactory = _magicEntityFactory,
            SlotLogic = new SlotLogic(SlotSettings, SlotTransform, UIPositionConversion) { Enable = SlotActiveChannel.Value },
        });

    protected override void OnStart()
    {
        ActiveChannel.ReactiveProperty.Where(isOn => isOn).Subscribe(_ => _magicTilesLogic?.ActiveOnNextGame()).AddTo(this);
        SlotActiveChannel.ReactiveProperty.Where(isOn => isOn).Subscribe(_ => _magicTilesLogic?.ActiveSlotOnNextGame()).AddTo(this);
    }

    public void OnCrateGame(ref IGame game, IGameCustomizer gameCustomizer, IEntityFactory entityFactory)
    {
        if (Enabled && Node.ActiveInHierarchy && ActiveChannel.Value && game.Level.Identifier >= UnlockLevels.MagicTiles)
        {
            var level = new MagicTilesLevel(game.Level);
            game = new MagicTilesGame(game, gameCustomizer, level, _magicEntityFactory, ObjectContainer, entityFactory)
            {
                WinStreak = () => Director.Instance.Store.Player.WizardHatStreak,
            };
        }
    }

    protected override void OnDestroy() => _magicTilesLogic?.OnRelease();
}
