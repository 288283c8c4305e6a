using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Renews the veska Power, and hits harder for everybody with Promise.</summary>
public sealed class qBP01_031 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GardenOfHope(card), new PowerOfPromiseBonus(card, host)];

    sealed class GardenOfHope(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var power = Controller.VeskaPower;
            Quiet.Move(CardChoice.PickOne(power.Cards, null, "Elige una carta de tu veska Power"), power, Controller.Hand);
            if (Controller.Deck.TakeFromTop() is { } top) power.PlaceOnTop(top);
        }
    }

    sealed class PowerOfPromiseBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Power of Promise")
    {
        protected override int Amount => 20 * Count.Members(Controller, member => Quiet.HasTag(member, "Promise"));
    }
}
