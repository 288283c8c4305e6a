/*
 * Gives the practice oshi one skill, offered only while the card is its owner's oshi.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>Her skill sends a cheer to a member.</summary>
sealed class PracticeOshi : ICardEffect
{
    public string CardNumber => "practice-oshi";

    public IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (self.Owner.Oshi == self) yield return new CheerUp(self);
    }

    /// <summary>
    /// RandomMatch pairs this name with the printed skill, so it must agree with PracticeSet.
    /// </summary>
    sealed class CheerUp(CardInstance source) : OshiSkillEffect(source, "Cheer Up", perGame: false)
    {
        protected override void Apply(GameState state) => Effects.SendTopCheer(state, Controller, null);
    }
}
