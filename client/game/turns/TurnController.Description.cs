using System.Globalization;
using System.Text;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// The board in words, as the local player sees it, for whoever reads a tester's report.
public sealed partial class TurnController
{
    const string Nothing = "vacio";

    /// <summary>None before the first match, and while an effect is changing the board.</summary>
    public string? DescribeMatch()
    {
        if (state is null || local is null || EffectWorker.IsComputing) return null;
        var view = new InformationView(state, local == state.Player1 ? ViewPerspective.Seat0 : ViewPerspective.Seat1);
        var hand = local.Hand.Cards.Select(card => NameAndNumber(card.Definition));
        return string.Join('\n',
        [
            string.Create(CultureInfo.InvariantCulture, $"Turno {state.TurnNumber} ({NameOf(state.TurnPlayer)})  -  {state.CurrentPhase}"),
            .. DescribeSide("TU", local, view),
            .. DescribeSide("RIVAL", state.Opponent(local), view),
            "Mano: " + OrNothing(string.Join(", ", hand), "vacia"),
        ]);
    }

    static IEnumerable<string> DescribeSide(string label, Player player, InformationView view)
    {
        yield return string.Create(CultureInfo.InvariantCulture,
            $"{label}  Oshi {player.Oshi?.Definition.Name ?? "-"}  Life {player.Life.Count}  Deck {player.Deck.Count}  Cheer {player.CheerDeck.Count}  veskaPower {player.VeskaPower.Count}  Archive {player.Archive.Count}");
        yield return "   Center: " + DescribeStack(player.Stage.Center, view);
        yield return "   Collab: " + DescribeStack(player.Stage.Collab, view);
        yield return "   Back:   " + OrNothing(string.Join(" | ", player.Stage.Back.Select(member => DescribeStack(member, view))), Nothing);
    }

    static string DescribeStack(VeskamemStack? stack, InformationView view)
    {
        if (stack is null) return Nothing;
        var text = new StringBuilder();
        var invariant = CultureInfo.InvariantCulture;
        if (!view.CanSee(stack.TopCard))
            return text.Append(invariant, $"boca abajo [pila {stack.Cards.Count}] [pegadas {stack.Attached.Count}]").ToString();
        text.Append(invariant, $"{NameAndNumber(stack.TopDefinition)}  {stack.RemainingHp}/{stack.EffectiveHp}");
        if (stack.HpBonus != 0) text.Append(invariant, $" [HP {stack.HpBonus:+0;-0}]");
        if (stack.Resting) text.Append(" [descansa]");
        if (stack.Cards.Count > 1) text.Append(invariant, $" [pila {stack.Cards.Count}]");
        if (stack.Attached.Count > 0) text.Append("  pegadas: ").AppendJoin(", ", stack.Attached.Select(card => card.Definition.Name));
        if (StageBuffs.Of(stack) is { Any: true } buffs) text.Append("  buffs: ").Append(buffs.Summary());
        return text.ToString();
    }

    static string NameAndNumber(CardDefinition card) => $"{card.Name} ({card.CardNumber})";

    static string OrNothing(string text, string nothing) => text.Length > 0 ? text : nothing;
}
