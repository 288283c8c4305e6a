using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Changes a hand card.</summary>
public sealed class qBP02_049 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AzuldrensAlwaysWatching(card)];

    sealed class AzuldrensAlwaysWatching(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 1);
            Quiet.Discard(Controller);
        }
    }
}
