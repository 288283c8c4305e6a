using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Strengthens a member with Justice.</summary>
public sealed class qSD13_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BringItOn(card, host)];

    sealed class BringItOn(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var member = VeskamemChoice.PickFor(
                Controller, Controller.Stage.All(), stack => Effects.HasTag(stack, "Justice"), "Elige uno de tus veskamem Justice");
            if (member is not null) state.AddArtsBonusUntilEndOfTurn(member, 20);
        }
    }
}
