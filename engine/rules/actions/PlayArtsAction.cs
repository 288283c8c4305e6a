using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>A center or collab member performs one of her arts.</summary>
public sealed class PlayArtsAction : IGameAction
{
    public const int MaxRepeats = 20;

    public Player Actor { get; set; } = null!;
    public VeskamemStack Attacker { get; set; } = null!;
    public CardArtText Art { get; set; } = null!;
    public VeskamemStack Target { get; set; } = null!;
    public Func<GameState, int, int>? ResolveArtsText { get; set; }
    public CardEffectRegistry? Registry { get; set; }
    public CardColor? CriticalColor { get; set; }
    public int CriticalBonus { get; set; }
    public int? DamageOverride { get; set; }
    public IReadOnlyList<CardColor>? CostOverride { get; set; }

    public IReadOnlyList<CardColor> PrintedCost => CostOverride ?? Art.CostSymbols;

    public bool CanExecute(GameState state) => throw new NotImplementedException();

    public IReadOnlyList<GameEvent> Execute(GameState state) => throw new NotImplementedException();

    public List<GameEvent> ExecuteOnce(GameState state) => throw new NotImplementedException();
}
