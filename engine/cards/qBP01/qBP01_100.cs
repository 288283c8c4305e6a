using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Returns cheers to the cheer deck.</summary>
public sealed class qBP01_100 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SoulHarvest(card)];

    sealed class SoulHarvest(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            foreach (var cheer in CardChoice.PickMany(Controller.Archive.Cards, 0, 3, Effects.IsCheer, "Puedes elegir hasta 3 cartas del archive"))
                Quiet.Move(cheer, Controller.Archive, Controller.CheerDeck);
            Quiet.Shuffle(Controller.CheerDeck, state);
        }
    }
}
