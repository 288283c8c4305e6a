using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Heals a back member, and deals the opposing center as much.</summary>
public sealed class qBP02_060 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SeductiveGaze(card)];

    sealed class SeductiveGaze(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (!Controller.Stage.Back.Exists(IsHurt) || !May("restore 50 HP to 1 of your back veskamem")) return;
            if (VeskamemChoice.PickOne(Controller.Stage.Back, IsHurt, Prompts.OwnBackMember) is not { } member) return;
            var restored = Math.Min(50, member.DamageTaken);
            Effects.Heal(state, Controller, member, restored);
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, restored / 10 * 10, Source);
        }

        static bool IsHurt(VeskamemStack member) => member.DamageTaken > 0;
    }
}
