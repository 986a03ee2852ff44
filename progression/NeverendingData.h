#pragma once

// The texts of the story that runs beside the seasons.
struct NeverendingData {};
