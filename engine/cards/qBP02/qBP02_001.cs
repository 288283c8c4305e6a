using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds a mascot, and lets the mascots roll for a life once a white member has downed somebody.</summary>
public sealed class qBP02_001 : OshiCard
{
    const string DownedFlagKey = "qBP02-001:white_downed_opponent_flag";

    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new MascotCreation(card), new WhiteDownedOpponentTracker(card), new Tavlorant(card)];

    sealed class MascotCreation(CardInstance card) : OshiSkillEffect(card, "Mascot Creation", perGame: false)
    {
        protected override void Apply(GameState state) => Quiet.SearchDeck(state, Controller, Effects.IsMascot, Prompts.DeckCard);
    }

    sealed class WhiteDownedOpponentTracker(CardInstance card) : CardAbility(card), IRemembers
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, Source: { TopDefinition.Color: CardColor.White } winner }
            && evt.ActingPlayer != Controller && winner.TopCard.Owner == Controller;

        public void Resolve(GameState state) => UseThisGame(state, DownedFlagKey);
    }

    sealed class Tavlorant(CardInstance card) : ActivatedAbility(card)
    {
        const string Used = "sp_oshi_skill:TAVLORANT";

        public override string Condition => "Usable if your white veskamem downed your opponent's veskamem.";

        public override bool CanPay(GameState state) => !UsedThisGame(state, Used) && UsedThisGame(state, DownedFlagKey);

        public override void Resolve(GameState state)
        {
            if (!CardChoice.Confirm(Source, Prompts.RollDie)) return;
            UseThisGame(state, Used);
            var odd = false;
            // All dice are rolled, also after an odd one.
            for (var dice = Count.Mascots(Controller) / 2; dice > 0; dice--) odd |= Quiet.Die(state) % 2 == 1;
            if (odd) Effects.ReduceLifeByAbility(state, Source, state.Opponent(Controller));
        }
    }
}
