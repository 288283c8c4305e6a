using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Effects
{
    /// <summary>A member and one of her cheers, as the player points at them. Nothing moves yet.</summary>
    public static (VeskamemStack Member, CardInstance Cheer)? ChooseStageCheer(
        Player player, CardInstance? source, bool optional, Func<VeskamemStack, bool>? donorFilter = null, Func<CardInstance, bool>? cheerFilter = null)
    {
        var pool = player.Stage.All().Where(stack => donorFilter?.Invoke(stack) != false && stack.Attached.Exists(Fits)).ToList();
        if (pool.Count == 0) return null;
        if (optional && !CardChoice.Confirm(source, "¿Transferir una Cheer de tu Stage?")) return null;
        var member = PickMember(CardChoice.ChooserNow ?? source?.Owner ?? player, pool, "Elige de qué veskamem tomar la Cheer");
        if (member is null || !player.Stage.All().Contains(member)) return null;
        using var scope = ChoiceMetadata.Scope("attached", "attached");
        var cheers = member.Attached.Where(Fits).ToList();
        var cheer = optional ? CardChoice.PickOptional(cheers, null, Prompts.CheerOfMember) : CardChoice.PickOne(cheers, null, Prompts.CheerOfMember);
        return cheer is not null && member.Attached.Contains(cheer) ? (member, cheer) : null;

        bool Fits(CardInstance card) => IsCheer(card) && cheerFilter?.Invoke(card) != false;
    }

    /// <summary>The cheers that another member could take who fits, and what counts as a cheer and keeps its own rules of attaching.</summary>
    public static List<CardInstance> MovableCheers(Player player, Func<VeskamemStack, bool>? fits = null) =>
    [
        .. from donor in player.Stage.All()
           from card in donor.Attached
           where (IsCheer(card) || card.CountsAsCheer) && HasHolder(player, card, member => member != donor && fits?.Invoke(member) != false)
           select card,
    ];

    /// <summary>One cheer moves from a member to another one of the same stage.</summary>
    public static bool TransferStageCheer(
        GameState state, CardInstance source, Func<VeskamemStack, bool> recipientFilter, bool optional = true, Player? stageOwner = null,
        Func<VeskamemStack, bool>? donorFilter = null, Func<CardInstance, bool>? cheerFilter = null)
    {
        stageOwner ??= source.Owner;
        var stage = stageOwner.Stage;
        var chosen = ChooseStageCheer(
            stageOwner, source, optional, stack => donorFilter?.Invoke(stack) != false && Recipients(stack).Any(), cheerFilter);
        if (chosen is not var (donor, cheer)) return false;
        var recipient = PickMember(CardChoice.ChooserNow ?? source.Owner, Recipients(donor), "Elige a qué otro veskamem transferir la Cheer");
        if (recipient is null || state.IsOver || !stage.All().Contains(donor) || !Recipients(donor).Contains(recipient)) return false;
        if (!donor.Attached.Remove(cheer)) return false;
        AttachCheer(state, stageOwner, cheer, recipient);
        return true;

        IEnumerable<VeskamemStack> Recipients(VeskamemStack from) => stage.All().Where(stack => stack != from && recipientFilter(stack));
    }

    /// <summary>Several cheers move to one member of the source owner's stage: all that were chosen, or none.</summary>
    public static int TransferStageCheers(
        GameState state, CardInstance source, Func<VeskamemStack, bool> recipientFilter, int max, bool optional = true,
        Func<VeskamemStack, bool>? donorFilter = null, Func<CardInstance, bool>? cheerFilter = null)
    {
        var owner = source.Owner;
        var holders = CheerHolders(owner.Stage.All().Where(stack => donorFilter?.Invoke(stack) != false), cheerFilter);
        var eligible = holders.Where(entry => Recipients([entry.Key]).Any()).Select(entry => entry.Key).ToList();
        var count = Math.Min(max, eligible.Count);
        if (count < 1) return 0;
        IReadOnlyList<CardInstance> chosen;
        using (ChoiceMetadata.Scope("attached", "attached", validatePartialSelection: true))
            chosen = CardChoice.PickMany(
                eligible, optional ? 0 : count, count, null, "Elige las Cheers de tu Stage para transferir", cheers => Recipients(cheers).Any());
        if (chosen.Count == 0) return 0;
        var recipient = PickMember(CardChoice.ChooserNow ?? owner, Recipients(chosen), "Elige a qué otro veskamem transferir la Cheer");
        return TransferStageCheers(state, owner, chosen, holders, recipient) ? chosen.Count : 0;

        IEnumerable<VeskamemStack> Recipients(IReadOnlyList<CardInstance> cheers) =>
            owner.Stage.All().Where(stack => recipientFilter(stack) && !cheers.Any(cheer => holders[cheer] == stack));
    }

    /// <summary>Moves cheers that were chosen before, unless the match or the stage has changed since.</summary>
    public static bool TransferStageCheers(
        GameState state, Player owner, IReadOnlyList<CardInstance> chosen, IReadOnlyDictionary<CardInstance, VeskamemStack> holders, VeskamemStack? recipient)
    {
        var stage = owner.Stage.All().ToList();
        if (recipient is null || state.IsOver || !stage.Contains(recipient)) return false;
        if (!chosen.All(cheer => stage.Contains(holders[cheer]) && holders[cheer].Attached.Contains(cheer))) return false;
        foreach (var cheer in chosen)
        {
            holders[cheer].Attached.Remove(cheer);
            AttachCheer(state, owner, cheer, recipient);
        }
        return true;
    }

    /// <summary>Gathers cheers of the player's other members on one member.</summary>
    public static int ReattachCheers(Player player, VeskamemStack to, int max)
    {
        if (max == 1)
        {
            if (ChooseStageCheer(player, AbilityContext.CurrentSource, optional: true, stack => stack != to) is not var (donor, one)) return 0;
            donor.Attached.Remove(one);
            Attach(one);
            return 1;
        }
        var holders = CheerHolders(player.Stage.All().Where(stack => stack != to), null);
        if (max <= 0 || holders.Count == 0) return 0;
        IReadOnlyList<CardInstance> chosen;
        using (ChoiceMetadata.Scope("attached", "attached"))
            chosen = CardChoice.PickMany(
                holders.Keys.ToList(), 0, Math.Min(max, holders.Count), null, string.Format(CultureInfo.InvariantCulture, "Puedes recolocar hasta {0} cheers de tu stage", max));
        foreach (var cheer in chosen)
            if (holders[cheer].Attached.Remove(cheer)) Attach(cheer);
        return chosen.Count;

        void Attach(CardInstance cheer)
        {
            if (AbilityContext.CurrentState is { } state) AttachCheer(state, player, cheer, to);
            else to.Attached.Add(cheer);
        }
    }

    /// <summary>The cheers of these members and who holds them, in the order of the stage.</summary>
    public static Dictionary<CardInstance, VeskamemStack> CheerHolders(IEnumerable<VeskamemStack> members, Func<CardInstance, bool>? filter = null)
    {
        var holders = new Dictionary<CardInstance, VeskamemStack>();
        foreach (var member in members)
            foreach (var card in member.Attached)
                if (IsCheer(card) && filter?.Invoke(card) != false) holders[card] = member;
        return holders;
    }
}
