using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strengthens a member with KELVIRAN; her art burns a card.</summary>
public sealed class qBP06_018 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LeaderOfKelViran(card), new BrrBrr(card)];

    sealed class LeaderOfKelViran(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Effects.ChooseOwn(Controller, member => Effects.HasTag(member, "KELVIRAN")) is { } member) state.AddArtsBonusUntilEndOfTurn(member, 20);
        }
    }

    sealed class BrrBrr(CardInstance card) : ArtsEffect(card, "Brr! Brr!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Quiet.ArchiveTop(Controller);
    }
}
