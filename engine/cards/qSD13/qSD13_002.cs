using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Swaps the opposing center and collab, and brings Brelusa Idravela twice.</summary>
public sealed class qSD13_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new BoatGoesBinted(card), new FreeSpiritedChaser(card)];

    sealed class BoatGoesBinted(CardInstance card) : OshiSkillEffect(card, "Boat Goes Binted", perGame: false)
    {
        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage is { Center: not null, Collab: not null };

        protected override void Apply(GameState state)
        {
            var opponent = state.Opponent(Controller).Stage;
            if (opponent is { Center: not null, Collab: not null }) (opponent.Center, opponent.Collab) = (opponent.Collab, opponent.Center);
        }
    }

    sealed class FreeSpiritedChaser(CardInstance card) : ActivatedAbility(card)
    {
        const int MostCalled = 2;

        protected override bool CanHelp(GameState state) => Controller.Stage.HasRoomFor(1) || Controller.Archive.Cards.Exists(Effects.IsCheer);

        public override void Resolve(GameState state)
        {
            var (stage, deck, archive) = (Controller.Stage, Controller.Deck, Controller.Archive);
            var room = Math.Clamp(stage.StageLimit - stage.Count, 0, MostCalled);
            var count = Math.Min(room, deck.Cards.Count(IsBrelusa));
            foreach (var card in CardChoice.PickMany(deck.Cards, count, count, IsBrelusa, "Elige 2 Brelusa Idravela 2nd"))
                if (deck.Remove(card)) stage.Back.Add(VeskamemStack.Create(card, faceUp: true));
            Quiet.Shuffle(deck, state);
            foreach (var member in stage.All())
            {
                var cheer = CardChoice.PickOne(archive.Cards, Effects.IsCheer, $"Elige un cheer del archive para {member.TopDefinition.Name}");
                if (!Quiet.Attach(cheer, archive, member)) return;
            }
        }

        static bool IsBrelusa(CardInstance card) => Effects.IsSecond(card) && CardNames.Is(card, "Brelusa Idravela");
    }
}
