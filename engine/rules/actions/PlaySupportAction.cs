using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Plays a support: used once, or attached to a member.</summary>
public sealed class PlaySupportAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public CardInstance Card { get; set; } = null!;
    public IActivatedAbility? Ability { get; set; }
    public VeskamemStack? AttachTarget { get; set; }
    public Zone<CardInstance>? FromZone { get; set; }

    public SupportSubtype Subtype => Card.Definition.SupportSubtype;
    public bool IsAttachable => Subtype is SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan;
    public Zone<CardInstance> Source => FromZone ?? Actor.Hand;

    public bool CanExecute(GameState state) => throw new NotImplementedException();

    public IReadOnlyList<GameEvent> Execute(GameState state) => throw new NotImplementedException();

    public void Begin() => throw new NotImplementedException();

    public void Finish() => throw new NotImplementedException();
}
