using System.Runtime.CompilerServices;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine;

/// <summary>The card on which a test writes the abilities that it needs.</summary>
sealed class ScriptedCard : ICardEffect
{
    static readonly ConditionalWeakTable<CardInstance, List<IAbility>> Abilities = [];

    public string CardNumber => "scripted";

    public IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state) => Abilities.TryGetValue(self, out var abilities) ? abilities : [];

    public static void Write(CardInstance card, IAbility ability)
    {
        card.Definition.CardNumber = "scripted";
        Abilities.GetOrCreateValue(card).Add(ability);
    }
}
