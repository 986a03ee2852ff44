# One program for each folder of tests/, run whole.
enable_testing()

file(GLOB support CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/support/*.h ${CMAKE_SOURCE_DIR}/tests/support/*.cpp)
add_library(test_support OBJECT ${support})
target_include_directories(test_support PUBLIC ${CMAKE_SOURCE_DIR}/tests/support)
target_link_libraries(test_support PUBLIC engine_api GTest::gtest GTest::gmock)

function(add_engine_tests folder)
    file(GLOB sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/${folder}/*.cpp)
    add_executable(${folder}_test ${sources})
    target_link_libraries(${folder}_test PRIVATE engine test_support)
    target_precompile_headers(${folder}_test PRIVATE <gtest/gtest.h> <QString> <memory> <vector>)
    add_test(NAME ${folder} COMMAND ${folder}_test)
endfunction()

add_engine_tests(core)

add_test(NAME program_starts COMMAND quindrel --smoke)
set_tests_properties(program_starts PROPERTIES ENVIRONMENT
    "QT_QPA_PLATFORM=offscreen;QT_QUICK_BACKEND=software;XDG_DATA_HOME=${CMAKE_BINARY_DIR}/smoke")
add_test(NAME qmllint COMMAND ${CMAKE_COMMAND} --build ${CMAKE_BINARY_DIR} --target all_qmllint -- -k 0)
