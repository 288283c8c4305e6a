using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public sealed partial class PilotEffectProgram
{
    const string SamplingSkill = "Sampling";

    static readonly string[] Singers = ["Pantrelo Ozmorna", "Zolsmund"];
    static readonly string[] Companions = ["Reruzi Divov", "Razizeri Zove", "duz"];

    /// <summary>qBP01-103: a Debut or 1st member of the oshi's color, but no Buzz.</summary>
    ExplicitDecision? SearchOshiColor(DecisionReply? reply)
    {
        if (Frame.Step == 0)
        {
            Frame.Step = 1;
            var asked = Search(card => IsMember(card) && card.BloomLevel is BloomLevel.Debut or BloomLevel.First
                && !card.IsBuzz && Effects.HasColorOf(card, Owner.Oshi));
            if (asked is not null) return asked;
        }
        Move(reply, Owner.Deck, Owner.Hand);
        ShuffleDeck();
        return Finish();
    }

    /// <summary>qBP02-084: draw 2 and roll; 3, 5 and 6 search a Debut member, 2 and 4 draw once more.</summary>
    ExplicitDecision? DrawAndRoll(DecisionReply? reply)
    {
        if (Frame.Step == 0)
        {
            Effects.Draw(Owner, 2);
            Frame.Value = state.Rng.Next(1, 7);
            Frame.Step = 1;
            if (pauseForDie) return null;
        }
        var searches = Frame.Value is 3 or 5 or 6;
        if (Frame.Step == 1)
        {
            Frame.Step = 2;
            if (searches && Search(card => IsMember(card) && card.BloomLevel == BloomLevel.Debut) is { } asked) return asked;
            if (Frame.Value is 2 or 4) Effects.Draw(Owner, 1);
        }
        if (searches)
        {
            Move(reply, Owner.Deck, Owner.Hand);
            ShuffleDeck();
        }
        return Finish();
    }

    /// <summary>qBP08-096: a member, then one of her companions; with three of those in the archive her arts hit harder.</summary>
    ExplicitDecision? SearchTwice(DecisionReply? reply)
    {
        if (Frame.Step == 0)
        {
            Frame.Step = 1;
            if (Search(card => IsMember(card) && CardNames.Is(card, Singers)) is { } asked) return asked;
        }
        if (Frame.Step == 1)
        {
            CommitSearch(reply);
            reply = null;
            Frame.Step = 2;
            if (Search(card => CardNames.Is(card, Companions)) is { } asked) return asked;
        }
        CommitSearch(reply);
        if (Owner.Archive.Cards.Count(card => CardNames.Is(card.Definition, Companions)) >= 3)
            foreach (var stack in Owner.Stage.All())
                if (CardNames.Is(stack.TopDefinition, Singers)) state.AddArtsBonusUntilEndOfTurn(stack, 50);
        return Finish();
    }

    /// <summary>qBP01-102: from the top 4 cards any singing members; the rest goes to the bottom in a chosen order.</summary>
    ExplicitDecision? RevealSingers(DecisionReply? reply)
    {
        if (Frame.Step == 0)
        {
            var looked = EffectOperations.LookTop(Owner.Deck, 4);
            Frame.Looked = looked.Select(card => card.InstanceId).ToList();
            Frame.Step = 1;
            var singing = looked.Where(card => IsMember(card.Definition) && Effects.HasTag(card.Definition, "Singing")).ToList();
            if (looked.Count > 0)
                return Ask(singing, looked, 0, singing.Count, "Puedes revelar veskamem para tu mano", "looked", "hand", reveal: true);
        }
        if (Frame.Step == 1)
        {
            Frame.Selected = [.. reply?.Cards ?? []];
            var selected = List(Frame.Selected);
            CardChoice.Announce(List(Frame.Looked), selected);
            foreach (var card in selected)
            {
                card.FaceUp = true;
                Owner.Hand.PlaceOnTop(card);
            }
            Frame.Looked = Frame.Looked.Except(Frame.Selected).ToList();
            Frame.Step = 2;
            reply = null;
            var left = List(Frame.Looked);
            if (left.Count >= 2)
                return Ask(left, left, left.Count, left.Count, "Ordena las cartas para el fondo del mazo", "looked", "deck_bottom", ordered: true);
        }
        EffectOperations.Bottom(Owner.Deck, List(reply is { Cards.Count: > 0 } ? reply.Cards : Frame.Looked));
        return Finish();
    }

    /// <summary>qBP02-007: archive two hand cards, then take up to two English members back from the archive.</summary>
    ExplicitDecision? Sampling(DecisionReply? reply)
    {
        var hand = Owner.Hand.Cards;
        if (Frame.Step <= 1)
        {
            Move(reply, Owner.Hand, Owner.Archive);
            if (hand.Count == 0) return Finish();
            Frame.Step++;
            return hand.Count == 1
                ? Sampling(new() { Cards = [hand[0].InstanceId] })
                : Ask(hand, hand, 1, 1, Prompts.HandCard, "hand", "archive");
        }
        if (Frame.Step == 2)
        {
            Move(reply, Owner.Hand, Owner.Archive);
            state.IncrementUsage(Source, CardAbility.PerTurnKey($"oshi_skill:{SamplingSkill}", state));
            Frame.Step = 3;
        }
        else
        {
            Move(reply, Owner.Archive, Owner.Hand);
        }
        var english = Owner.Archive.Cards.Where(card => IsMember(card.Definition) && Quiet.HasTag(card.Definition, "EN")).ToList();
        if (Frame.Step > 4 || english.Count == 0) return Finish();
        Frame.Step++;
        return Ask(english, Around(Owner.Archive.Cards, english), 1, 1, Prompts.ArchiveCard, "archive", "hand");
    }

    static bool IsMember(CardDefinition card) => card.CardType == CardType.Veskamem;
}
