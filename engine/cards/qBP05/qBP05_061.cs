using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Draws for every opposing member who is downed, and trades hand cards for a singer's strength.</summary>
public sealed class qBP05_061 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Deo(card, host), new UnleashedCharm(card)];

    sealed class Deo(CardInstance card, VeskamemStack host) : OnOpponentDowned(card, host)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 2);
    }

    sealed class UnleashedCharm(CardInstance card) : ArtsEffect(card, "Unleashed Charm　120+")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var archived = CardChoice.PickMany(Controller.Hand.Cards, 0, 3, null, "Elige de 1 a 3 cartas para archivar")
                .Count(card => Quiet.Move(card, Controller.Hand, Controller.Archive));
            if (archived > 0) Effects.StrengthenChosen(state, Controller, 20 * archived, member => Quiet.HasTag(member, "Singing"));
        }
    }
}
