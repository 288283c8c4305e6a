using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Strengthens a member with Painting.</summary>
public sealed class qBP04_018 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheArtistWithTheGodEyes(card)];

    sealed class TheArtistWithTheGodEyes(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var painter = VeskamemChoice.PickOne(Controller.Stage.All(), member => Quiet.HasTag(member, "Painting"), Prompts.OwnMember);
            if (painter is not null) state.AddArtsBonusUntilEndOfTurn(painter, 20);
        }
    }
}
