using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Fetches a red or blue cheer for Advent.</summary>
public sealed class qBP03_050 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new TwinDemonicGuardDogs(card)];

    sealed class TwinDemonicGuardDogs(CardInstance card) : ArtsEffect(card, "Twin Demonic Guard Dogs")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var cheers = Controller.CheerDeck;
            if (cheers.Cards.Exists(IsRedOrBlue) && VeskamemChoice.PickOne(Controller.Stage.All(), IsAdvent, "Elige un veskamem con #Advent") is { } member)
                Quiet.Attach(CardChoice.PickOne(cheers.Cards, IsRedOrBlue, "Elige un cheer rojo o azul"), cheers, member);
            Quiet.Shuffle(cheers, state);
        }

        static bool IsAdvent(VeskamemStack member) => Quiet.HasTag(member, "Advent");

        static bool IsRedOrBlue(CardInstance card) => card.Definition.Color is CardColor.Red or CardColor.Blue;
    }
}
