#pragma once

// The prospects of a year's draft.
class DraftClass {
public:
    virtual ~DraftClass() = default;
};
