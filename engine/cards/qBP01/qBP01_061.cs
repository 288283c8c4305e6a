using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Calls members with tarviK back, and turns hand cards into damage.</summary>
public sealed class qBP01_061 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OrganizationCommandCenter(card), new HawkRave(card)];

    sealed class OrganizationCommandCenter(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            foreach (var card in CardChoice.PickMany(Controller.Archive.Cards, 0, 2, IsTarvik, "Elige 1 o 2 veskamem #tarviK para devolver a la mano"))
                Quiet.Move(card, Controller.Archive, Controller.Hand);
        }

        static bool IsTarvik(CardInstance card) => Effects.IsMember(card) && Quiet.HasTag(card, "tarviK");
    }

    sealed class HawkRave(CardInstance card) : ArtsHandBarrage(card, "Hawk Rave", most: 5, damage: 20);
}
