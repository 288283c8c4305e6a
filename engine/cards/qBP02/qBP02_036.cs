using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds a 2nd member with tarviK among 3 cards.</summary>
public sealed class qBP02_036 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new InternAtTheCleaners(card)];

    sealed class InternAtTheCleaners(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.LookTopAndTake(Controller, 3, IsSenior);

        static bool IsSenior(CardInstance card) => Effects.IsSecond(card) && Quiet.HasTag(card, "tarviK");
    }
}
