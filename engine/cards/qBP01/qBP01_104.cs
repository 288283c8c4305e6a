using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Calls a Debut from the deck to the stage.</summary>
public sealed class qBP01_104 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new NormalPcAbility(card);

    sealed class NormalPcAbility(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.HasRoomFor(1);

        public override void Resolve(GameState state) => Quiet.CallFromDeck(state, Controller, Effects.IsDebut);
    }
}
