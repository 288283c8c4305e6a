using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Exchanges the center with a back member and pays cheers for it.</summary>
public sealed class BatonPassAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public VeskamemStack BackTarget { get; set; } = null!;
    public IReadOnlyList<CardInstance> CheersToArchive { get; set; } = [];
    public CardEffectRegistry? Registry { get; set; }

    public bool CanExecute(GameState state) => throw new NotImplementedException();

    public IReadOnlyList<GameEvent> Execute(GameState state) => throw new NotImplementedException();

    public static IReadOnlyList<CardColor> CostFor(VeskamemStack center, GameState state, CardEffectRegistry? registry) => throw new NotImplementedException();

    public static IReadOnlyList<CardColor> ExtraCost(VeskamemStack center, GameState state) => throw new NotImplementedException();

    public static bool CostColorsSatisfied(IReadOnlyList<CardColor> cost, IReadOnlyList<CardInstance> cheers) => throw new NotImplementedException();

    public static bool IsUsableAsCheer(CardInstance card) => card.Definition.CardType == CardType.Cheer || card.CountsAsCheer;
}
