using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Returns 3 cheers to the cheer deck.</summary>
public sealed class qBP01_107 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new EncoreAbility(card);

    sealed class EncoreAbility(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer);

        public override void Resolve(GameState state)
        {
            foreach (var cheer in Controller.Archive.Cards.Where(Effects.IsCheer).Take(3).ToList())
                Quiet.Move(cheer, Controller.Archive, Controller.CheerDeck);
            Quiet.Shuffle(Controller.CheerDeck, state);
        }
    }
}
