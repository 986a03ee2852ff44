# One program for each folder of tests/, run whole.
enable_testing()

file(GLOB support CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/support/Game* ${CMAKE_SOURCE_DIR}/tests/support/Toy*)
add_library(test_support OBJECT ${support})
target_include_directories(test_support PUBLIC ${CMAKE_SOURCE_DIR}/tests/support)
target_link_libraries(test_support PUBLIC engine_api GTest::gtest)
target_precompile_headers(test_support PRIVATE
    <gtest/gtest.h> <QCoro/QCoroTask> <QDateTime> <QHash> <QSet> <QStringList> <QTemporaryDir> <algorithm> <functional> <memory> <optional> <ranges> <vector>
    ${CMAKE_SOURCE_DIR}/platform/OrderedMap.h)

function(add_engine_tests folder)
    file(GLOB sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/${folder}/*.cpp)
    add_executable(${folder}_test ${sources} ${CMAKE_SOURCE_DIR}/tests/support/main.cpp)
    target_link_libraries(${folder}_test PRIVATE engine test_support)
    target_precompile_headers(${folder}_test REUSE_FROM test_support)
    add_test(NAME ${folder} COMMAND ${folder}_test)
endfunction()

foreach(folder core league ${sports} online)
    get_filename_component(name ${folder} NAME)
    add_engine_tests(${name})
endforeach()
target_link_libraries(online_test PRIVATE online_world)
add_dependencies(online_test quindrel-server)

# What a program with a window leaves behind when it ends, handlers that still wait and pictures half drawn, is no leak.
set(NO_LEAK_CHECK "ASAN_OPTIONS=detect_leaks=0")

# Tests of screens: every folder of tests/ui is a program.
file(GLOB screen_support CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/support/Screen*)
add_library(screen_test_support OBJECT ${screen_support})
target_link_libraries(screen_test_support PUBLIC test_support ui_framework Qt6::Test)
target_precompile_headers(screen_test_support PRIVATE
    <gtest/gtest.h> <QCoro/QCoroTask> <QDateTime> <QPropertyAnimation> <QQmlApplicationEngine> <QQuickItem> <QQuickWindow> <QSet> <QTemporaryDir> <QTest>
    <algorithm> <any> <functional> <memory> <optional> <ranges> <vector> ${CMAKE_SOURCE_DIR}/platform/OrderedMap.h)
# It would define where this folder lies, and the compiler's cache would know no test from another folder.
set_target_properties(Qt6::Test PROPERTIES INTERFACE_COMPILE_DEFINITIONS QT_TESTLIB_LIB)

file(GLOB screen_tests CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR}/tests/ui ${CMAKE_SOURCE_DIR}/tests/ui/*)
foreach(folder ${screen_tests})
    file(GLOB sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/ui/${folder}/*.cpp)
    file(GLOB templates CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/ui/${folder}/*Screen.qml)
    add_executable(ui_${folder}_test ${sources})
    qt_add_resources(ui_${folder}_test templates PREFIX /Quindrel/Test BASE ${CMAKE_SOURCE_DIR}/tests/ui/${folder} FILES ${templates})
    target_link_libraries(ui_${folder}_test PRIVATE engine test_support screen_test_support ${UI_LIBRARIES})
    target_precompile_headers(ui_${folder}_test REUSE_FROM screen_test_support)
    set_target_properties(ui_${folder}_test PROPERTIES AUTOMOC ON)
    add_dependencies(ui_${folder}_test quindrel-server)
    add_test(NAME ui_${folder} COMMAND ui_${folder}_test)
    set_tests_properties(ui_${folder} PROPERTIES ENVIRONMENT "${NO_LEAK_CHECK}")
endforeach()

# The longest begin first, or the others would wait for them in the end.
set_tests_properties(ui_road ui_career ui_myplayer soccer PROPERTIES COST 30)

add_test(NAME program_starts COMMAND quindrel --smoke)
set_tests_properties(program_starts PROPERTIES ENVIRONMENT
    "${NO_LEAK_CHECK};QT_QPA_PLATFORM=offscreen;QT_QUICK_BACKEND=software;XDG_DATA_HOME=${CMAKE_BINARY_DIR}/smoke")
add_test(NAME pictures COMMAND pictures ${CMAKE_BINARY_DIR}/screens)
add_test(NAME qmllint COMMAND ${CMAKE_COMMAND} --build ${CMAKE_BINARY_DIR} --target all_qmllint -- -k 0)
