using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Brings Pel-varns back, and hits harder with one.</summary>
public sealed class qBP03_014 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new FollowTulvanta(card), new GoodWorkTodayBonus(card, host), new GoodWorkTodayEffect(card, host)];

    static bool HasPelVarns(VeskamemStack member) => member.Attached.Exists(card => CardNames.Is(card, "Pel-varns"));

    sealed class FollowTulvanta(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Turdessa Tulvanta");

        public override void Resolve(GameState state)
        {
            if (CardChoice.PickOptional(Controller.Archive.Cards, card => CardNames.Is(card, "Pel-varns"), Prompts.ArchiveCard) is { } fan)
                Quiet.Attach(fan, Controller.Archive, Effects.ChooseOwnNamed(Controller, "Turdessa Tulvanta"));
        }
    }

    sealed class GoodWorkTodayBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 50;

        protected override bool Applies(GameState state) => HasPelVarns(Host);
    }

    sealed class GoodWorkTodayEffect(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Good Work Today　100+", 50)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => HasPelVarns(host);
    }
}
