/*
 * Picks sources by a replaceable rule, by default those of Facebook, and has the base class turn
 * them into one ParallaxRequest, or into none when nothing matches.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Generators;

/// <summary>Makes a parallel group of the bidding sources, or of those that another rule accepts.</summary>
public sealed class ParallelGroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    private GroupMatchRule _groupMatchRule = static medium => medium.Platform == Platform.Facebook;

    /// <summary>
    /// The rule is read at each match, so it has to be set before FindMatchedPlatformMediums runs.
    /// </summary>
    public ParallelGroupRequestGenerator SetGroupMatchRule(GroupMatchRule rule)
    {
        _groupMatchRule = rule;
        return this;
    }

    protected override bool IsMatched(PlatformMedium medium) => _groupMatchRule(medium);

    protected override BasicGroupRequest Create(AdParameter[] sources) => new ParallaxRequest(Logic, sources, Token);
}

public delegate bool GroupMatchRule(PlatformMedium medium);
