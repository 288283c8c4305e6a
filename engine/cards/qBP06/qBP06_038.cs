using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Burns cheers to bring a Dormatha Labrunek back and to strike the front.</summary>
public sealed class qBP06_038 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SomeOccasionalAdditions(card), new LetsGo(card)];

    sealed class SomeOccasionalAdditions(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (PaysTopCheer(helps: Controller.Archive.Cards.Exists(Fits)))
                Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Fits, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        static bool Fits(CardInstance card) => Effects.IsMember(card) && CardNames.Is(card, "Dormatha Labrunek");
    }

    sealed class LetsGo(CardInstance card) : BurningStrike(card, "Let's Go!", 20);
}
