using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Session.Flights;

namespace Vantrel.Content.Views;

/// <summary>Builds what flies granted gold and props to their places.</summary>
public static class Collectors
{
    /// <summary>Only the home screen may call this: a second gold collector would count every reward twice.</summary>
    public static PropsCollector AddTo(Node view, Node goldIcon, Node playButton)
    {
        var stars = view.Add(new SharedParticlePool());
        view.Add(new GoldCollector { GoldCollect = new GoldCollect(new(CoreAssets.FlyingCoin, view), goldIcon), StarParticlePool = stars });
        return view.Add(new PropsCollector
        {
            View = view.Get<View>(),
            PropsCollect = new PropsCollect { Parent = view, Target = playButton },
            StarParticlePool = stars,
        });
    }
}
