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

        public override void Resolve(GameState state)
        {
            if (Controller.CheerDeck.Count > 0
                && VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, "Pivrenta Yolsmund"), Prompts.OwnMember) is { } yolsmund)
                Effects.SendCheerFromDeck(state, Controller, cheer => cheer.Definition.Color == CardColor.White, () => yolsmund);
        }
    }

    sealed class BelongToYolsmundBonus(CardInstance card, VeskamemStack host) : BesideGamers(card, host, "Wait, I Belong to Yolsmund?");
}
