using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD16;

/// <summary>Calls 62J back from the archive for a lucky die.</summary>
public sealed class qSD16_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IVeBeenWaiting(card)];

    sealed class IVeBeenWaiting(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (!LuckyDie.Rolls(state, Controller)) return;
            var fan = CardChoice.PickOne(Controller.Archive.Cards, card => CardNames.Is(card, "62J"), "Elige un 62J del archive");
            Quiet.Move(fan, Controller.Archive, Controller.Hand);
        }
    }
}
