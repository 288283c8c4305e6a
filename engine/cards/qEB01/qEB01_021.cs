using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Restores a member for every Brenquila's Assistants on the stage.</summary>
public sealed class qEB01_021 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MyAssistantsSummerBelongsToMe(card)];

    sealed class MyAssistantsSummerBelongsToMe(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Effects.RestoreHpToChosen(state, Controller, 20 * YedrimarLabo.Assistants(Controller));
    }
}
