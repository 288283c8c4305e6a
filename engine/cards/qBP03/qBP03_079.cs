using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Finds a yellow cheer, and hits harder with three.</summary>
public sealed class qBP03_079 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TodayIsAWonderfulDay(card, host), new SunriseCheerBonus(card, host), new SunriseCheerEffect(card, host)];

    static bool HasThreeCheers(VeskamemStack member) => member.Attached.Count(Effects.IsCheer) >= 3;

    sealed class TodayIsAWonderfulDay(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var cheers = Controller.CheerDeck;
            if (HostIsOnStage
                && Effects.RevealCheerFromDeck(Controller, cheer => cheer.Definition.Color == CardColor.Yellow) is { } cheer && cheers.Remove(cheer))
                Effects.AttachCheer(state, Controller, cheer, Host);
            Effects.Shuffle(cheers.Cards, state.Rng);
        }
    }

    sealed class SunriseCheerBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 30;

        protected override bool Applies(GameState state) => HasThreeCheers(Host);
    }

    sealed class SunriseCheerEffect(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Sunrise Cheer　50+", 30)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => HasThreeCheers(host);
    }
}
