using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Engine.Core;

/// <summary>A member on the stage: her cards from first to top, what is attached to her, and what effects left on her.</summary>
/// <remarks>Fields named "...Turn" hold a turn number and lapse by comparison with the match's; nothing clears them.</remarks>
public sealed class VeskamemStack
{
    static int nextInstanceId = 1;

    public VeskamemStack() { }

    public VeskamemStack(CardInstance baseCard) => Cards.Add(baseCard);

    /// <summary>How many arts her player had used, this one included, when she last performed one.</summary>
    public int LastPerformedArtsOrdinal { get; set; }
    public bool SkipNextReset { get; set; }
    public int InstanceId { get; } = nextInstanceId++;
    public List<CardInstance> Cards { get; } = [];
    public AttachedList Attached { get; } = [];
    public int DamageTaken { get; set; }
    public bool Resting { get; set; }
    public int ArtsCanTargetBackOnTurn { get; set; }
    public int ArtsCostFreeOnTurn { get; set; }
    public bool RepeatArtsPending { get; set; }
    public CardColor? ExtraCriticalColor { get; set; }
    public int ExtraCriticalBonus { get; set; }
    public int ExtraCriticalOnTurn { get; set; }
    public CardInstance? ExtraCriticalSource { get; set; }
    public string? ExtraCriticalAbility { get; set; }
    public int BatonPassExtraColorlessUntilTurn { get; set; }
    public int BatonPassExtraColorlessCount { get; set; } = 1;
    public int HasAllColorsUntilTurn { get; set; }
    public int TreatedAsSecondBloomUntilTurn { get; set; }
    public int RestingLockedUntilTurn { get; set; }
    public int ArtsCanTargetBackThirdArtsOnlyOnTurn { get; set; }

    /// <summary>Until the turn ends she may perform each of her arts once in a performance phase, and not only one of them.</summary>
    public bool AllowedExtraArtsDifferentlyNamed { get; set; }
    public int DamageReductionNextTurnFirstArts { get; set; }
    public int DamageReductionTurn { get; set; }
    public CardInstance? DamageReductionSource { get; set; }
    public string? DamageReductionAbility { get; set; }
    public bool BloomedThisTurn { get; set; }
    public bool PlacedOnStageThisTurn { get; set; }
    public bool PerformedArtsThisPerformancePhase { get; set; }

    /// <summary>Without their damage, which some cards print as a part of the name.</summary>
    public HashSet<string> ArtNamesThisPerformancePhase { get; } = [];
    public VeskamemStack? LastDamageSource { get; set; }
    public string? LastDamageArtName { get; set; }
    public CardInstance? LastDamageOriginCard { get; set; }
    public bool LastDamageWasSpecial { get; set; }

    /// <summary>HP from continuous effects, as of the last refresh; part of the match's hash.</summary>
    public int HpBonus { get; set; }
    public bool NoLifeLossOnDown { get; set; }

    public bool PerformedArtsThisTurn
    {
        get => PerformedArtsThisPerformancePhase;
        set => PerformedArtsThisPerformancePhase = value;
    }

    public CardInstance TopCard => Cards[^1];
    public CardDefinition TopDefinition => TopCard.Definition;
    public int EffectiveHp => (TopDefinition.Hp ?? 0) + HpBonus;
    public int RemainingHp => EffectiveHp - DamageTaken;

    /// <summary>The HP left as players read them: a blow may go deeper than zero.</summary>
    public int ShownHp => Math.Max(RemainingHp, 0);

    /// <summary>False once she has left; she keeps her cards then, which lie elsewhere.</summary>
    public bool IsOnStage => Cards is [.., { Owner: { } owner }] && owner.Stage.All().Contains(this);

    public bool IsDowned => TopDefinition.Hp.HasValue && DamageTaken >= EffectiveHp;

    public static VeskamemStack Create(CardInstance firstCard, bool faceUp)
    {
        firstCard.FaceUp = faceUp;
        return new VeskamemStack(firstCard);
    }

    public void Bloom(CardInstance newTopCard)
    {
        newTopCard.FaceUp = true;
        Cards.Add(newTopCard);
        BloomedThisTurn = true;
    }

    public bool HasColor(CardColor color, int? turn = null) =>
        TopDefinition.HasColor(color) || (turn > 0 && HasAllColorsUntilTurn >= turn);

    public bool MayPerform(string? artName) =>
        !PerformedArtsThisPerformancePhase || (AllowedExtraArtsDifferentlyNamed && !ArtNamesThisPerformancePhase.Contains(EffectiveStats.BaseName(artName ?? "")));

    public void NotePerformed(string? artName)
    {
        PerformedArtsThisPerformancePhase = true;
        ArtNamesThisPerformancePhase.Add(EffectiveStats.BaseName(artName ?? ""));
    }

    public override string ToString() => Cards.Count == 0 ? "(empty)" : TopCard.ToString();
}
