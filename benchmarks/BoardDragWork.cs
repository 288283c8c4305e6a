namespace VeskaTcg.Bench;

/// <summary>The same while a card is dragged over the board.</summary>
[Figure("board.cpu.drag", "ms")]
sealed class BoardDragWork() : BoardWork(dragging: true);
