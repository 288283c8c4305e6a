using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Passes a cheer to a member with ID.</summary>
public sealed class qBP01_052 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SelamatPagi(card)];

    sealed class SelamatPagi(CardInstance card) : ArtsEffect(card, "Selamat Pagi!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.TransferStageCheer(state, Source, member => Effects.HasTag(member, "ID"));
    }
}
