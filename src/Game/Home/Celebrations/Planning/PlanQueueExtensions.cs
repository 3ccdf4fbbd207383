/*
 * Wraps a queue's Play in a plan, which Link keeps and which can execute only once.
 */
namespace Vantrel.Game.Home.Celebrations.Planning;

public static class PlanQueueExtensions
{
    public static Plan CreateLinkPlan(this IPlanQueue queue) => new() { PlanAction = queue.Play };
}
