using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends Pivrenta Yolsmund a white cheer, and hits harder beside a friend with GAMERS.</summary>
public sealed class qBP04_026 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new YolsmundIsSomeoneSpecial(card), new BelongToYolsmundBonus(card, host)];

    sealed class YolsmundIsSomeoneSpecial(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Pivrenta Yolsmund");

        public override void Resolve(GameState state) => Effects.SendCheerFromDeck(
            state, Controller, (cheer, _) => cheer.Definition.Color == CardColor.White,
            Controller.Stage.All().Where(member => CardNames.Is(member, "Pivrenta Yolsmund")));
    }

    sealed class BelongToYolsmundBonus(CardInstance card, VeskamemStack host) : BesideGamers(card, host, "Wait, I Belong to Yolsmund?");
}
