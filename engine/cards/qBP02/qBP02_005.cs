using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls Ovandrel Gervasko's dice again, and turns the opposing center's cheers against her.</summary>
public sealed class qBP02_005 : OshiCard
{
    const string PurpleCenterUsedArtsFlagKey = "qBP02-005:purple_center_used_arts_flag";

    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new PurpleCenterUsedArtsTracker(card), new GervaskosAmazingMagic(card), new Heeeyyyyy(card)];

    sealed class PurpleCenterUsedArtsTracker(CardInstance card) : CardAbility(card), IRemembers
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.ArtsPerformed, Veskamem: { TopDefinition.Color: CardColor.Purple } performer }
            && evt.ActingPlayer == Controller && performer == Controller.Stage.Center;

        public void Resolve(GameState state) => UseThisGame(state, PurpleCenterUsedArtsFlagKey);
    }

    sealed class GervaskosAmazingMagic(CardInstance card) : OshiSkillEffect(card, "Gervasko's Amazing Magic", perGame: true)
    {
        public override string Condition => "Usable when your purple center veskamem used Arts.";

        public override bool CanPay(GameState state) => base.CanPay(state) && UsedThisGame(state, PurpleCenterUsedArtsFlagKey);

        protected override void Apply(GameState state)
        {
            if (state.Opponent(Controller).Stage.Center is { } center)
                SpecialDamage.Deal(state, center, 50 * center.Attached.Count(Effects.IsCheer), Source);
        }
    }

    sealed class Heeeyyyyy(CardInstance card) : CardAbility(card), INamedAbility, IDieReroll
    {
        public string SkillName => "Heeeyyyyy";

        public bool WantsReroll(GameState state, CardInstance rollingSource, int value) =>
            rollingSource.Owner == Controller && CardNames.Is(rollingSource, "Ovandrel Gervasko")
            && OshiSkillUse.TryUse(Source, SkillName, defaultAnswer: value < 4, $"Salio un {value}");
    }
}
