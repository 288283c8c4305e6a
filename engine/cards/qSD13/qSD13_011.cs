using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Throws a stacked Debut at the opposing collab, and hits harder alone.</summary>
public sealed class qSD13_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IAmSirvanelG(card, host), new NoStackedBonus(card, host)];

    sealed class IAmSirvanelG(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (!HostIsOnStage) return;
            var stacked = Host.Cards.SkipLast(1).FirstOrDefault(Effects.IsDebut);
            var collab = state.Opponent(Controller).Stage.Collab;
            if (stacked is null || !MayPay("archive 1 Debut veskamem stacked to this veskamem", helps: collab is not null)) return;
            Host.Cards.Remove(stacked);
            Controller.Archive.PlaceOnTop(stacked);
            SpecialDamage.Deal(state, collab, 20, Source);
        }
    }

    sealed class NoStackedBonus(CardInstance card, VeskamemStack host) : LoneBonus(card, host, "In Search of What It All Means", 20);
}
