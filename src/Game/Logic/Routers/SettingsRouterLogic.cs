/*
 * Carries the nickname between the saved profile and its channel: entering the settings puts the
 * stored name into the channel, and a new name from the channel is stored and committed. The
 * routes exist from construction on, but names are saved only while the subscription from
 * OnRegister lives.
 */
using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Logic.Routers;

/// <summary>The routes of the settings and of the name dialog. It saves the name that the player enters there.</summary>
public sealed class SettingsRouterLogic : RouterLogic
{
    private readonly NickNameChannel _nickNameChannel;
    private readonly IStorable<Player> _storablePlayer;

    public SettingsRouterLogic(IRouter router, NickNameChannel nickNameChannel, IStorable<Player> storablePlayer) : base(router)
    {
        _nickNameChannel = nickNameChannel;
        _storablePlayer = storablePlayer;
        router.AddRoute(new("/Settings", beforeEnter: BeforeSettingsEnter));
        router.AddRoute("/NickName");
    }

    private Navigation BeforeSettingsEnter(RouteLocation to, RouteLocation from)
    {
        _nickNameChannel.Value = _storablePlayer.Data.NickName;
        Log.Info($"_storablePlayer.Data.NickName : {_storablePlayer.Data.NickName}");
        return true;
    }

    public override IDisposable OnRegister() => _nickNameChannel.NickName.Subscribe(Rename);

    private void Rename(string? nickName)
    {
        // Blank names are dropped. So is the name already stored, which means that an echo of the
        // value set on entering the settings causes no write.
        if (string.IsNullOrWhiteSpace(nickName) || nickName == _storablePlayer.Data.NickName)
            return;
        _storablePlayer.Data.NickName = nickName;
        _storablePlayer.Commit();
    }
}
