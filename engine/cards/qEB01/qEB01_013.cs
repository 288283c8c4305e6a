using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Trades a stacked card for a cheer.</summary>
public sealed class qEB01_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DontYouKnowImGivingYouAChanceOnPurpose(card, host)];

    sealed class DontYouKnowImGivingYouAChanceOnPurpose(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (!HostIsOnStage) return;
            var stacked = CardChoice.PickOptional(Host.Cards.SkipLast(1).ToList(), null, "Puedes archivar un veskamem de la pila");
            if (stacked is null || !CardChoice.PaysAnyway(Source, helps: Controller.CheerDeck.Count > 0) || !Host.Cards.Remove(stacked)) return;
            Controller.Archive.PlaceOnTop(stacked);
            Effects.SendTopCheer(state, Controller);
        }
    }
}
