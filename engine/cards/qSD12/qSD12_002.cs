using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Taxes both cheer decks for cards, and turns the archive against the center.</summary>
public sealed class qSD12_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new KassoaTax(card), new AncientMysticBrilliance(card)];

    sealed class KassoaTax(CardInstance card) : OshiSkillEffect(card, "Kassoo Tax", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            var colors = new HashSet<CardColor>();
            foreach (var player in (Player[])[Controller, state.Opponent(Controller)])
            {
                if (player.CheerDeck.TakeFromTop() is not { } cheer) continue;
                player.Archive.PlaceOnTop(cheer);
                colors.Add(cheer.Definition.Color ?? CardColor.Colorless);
            }
            Effects.Draw(Controller, colors.Count);
        }
    }

    sealed class AncientMysticBrilliance(CardInstance card) : ActivatedAbility(card)
    {
        public override bool CanPay(GameState state) => state.Opponent(Controller).Stage.Center is not null;

        public override void Resolve(GameState state) =>
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10 * Controller.Archive.Cards.Count(Counts), Source);

        static bool Counts(CardInstance card) => Effects.IsCheer(card) || (Effects.IsMember(card) && Quiet.HasTag(card, "Advent"));
    }
}
